using Storylamp.Gallery;

// No arguments: browse. "--shoot DIR [NAME]": render the scenes, or those whose names contain NAME, to PNG files.
return args is ["--shoot", var folder, .. var rest]
    ? Shooter.Run(folder, rest.FirstOrDefault(""))
    : Browser.Run(args);
