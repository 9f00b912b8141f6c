using Avalonia.Controls;
using Storylamp.Game.Core;

namespace Storylamp.Gallery.Scenes;

public static class ThemeScenes
{
    public static Control Buttons(IFacade facade) => new ButtonsPage();

    public static Control Type(IFacade facade) => new TypePage();

    public static Control Surfaces(IFacade facade) => new SurfacesPage();

    public static Control Inputs(IFacade facade) => new InputsPage();
}
