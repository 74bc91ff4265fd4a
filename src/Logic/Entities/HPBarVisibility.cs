/*
 * Values for the HP_BAR_VISIBILITY property; NORMAL is 0, the default of an int.
 */
namespace Lumo.Logic.Entities;

public static class HPBarVisibility
{
    public const int HIDDEN = -1;
    public const int NORMAL = 0;
    public const int FORCE = 1;
}
