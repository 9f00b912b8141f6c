using Storylamp.Gallery;

// No arguments: browse. "--shoot DIR [NAME [LANGUAGE]]": render the scenes whose names contain NAME to PNG files.
// "--frames NAME": measure how smoothly the first such scene scrolls in a real window, drawn without a graphics card.
return args is ["--frames", var scene] ? FrameMeter.Run(scene) : args is ["--shoot", var folder, .. var rest]
    ? Shooter.Run(folder, rest.ElementAtOrDefault(0) ?? "", rest.ElementAtOrDefault(1) ?? "en")
    : Browser.Run(args);
