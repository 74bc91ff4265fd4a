/*
 * Numbers the kinds of pointer, by which PointerHelper picks its rule.
 */
namespace Lumo.Logic.Input;

public static class PointerTypes
{
    public const int MOUSE = 0;
    public const int TOUCH = 1;
    public const int KEY = 2;
}
