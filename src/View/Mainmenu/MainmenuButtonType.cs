namespace Lumo.View.Mainmenu;

public enum MainmenuButtonType
{
    Adventure = 0,
    Options = 1,
    Help = 2,
    UserManage = 3,
    Quit = 4,
    Almanac = 5,
    Store = 6,
    MoreMenu = 7,
    BackToMenu = 8,
    Archive = 9,
    Stats = 10,
    Achievement = 11,
    Addons = 12,
    MusicRoom = 13,
    Arcade = 14,
}
