namespace Lumo.Logic.Services;

/// <summary>The pages of the main scene.</summary>
public enum MainScenePageType
{
    None = 0,
    Splash = 1,
    Titlescreen = 2,
    Mainmenu = 3,
    Note = 4,
    Map = 5,
    Almanac = 6,
    Store = 7,
    Archive = 8,
    Addons = 9,
    MusicRoom = 10,
    Arcade = 11,
}
