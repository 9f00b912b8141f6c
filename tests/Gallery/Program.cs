using Storylamp.Gallery;

// No arguments: browse. "--shoot DIR [NAME [LANGUAGE]]": render the scenes whose names contain NAME to PNG files.
return args is ["--shoot", var folder, .. var rest]
    ? Shooter.Run(folder, rest.ElementAtOrDefault(0) ?? "", rest.ElementAtOrDefault(1) ?? "en")
    : Browser.Run(args);
