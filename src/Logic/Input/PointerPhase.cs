/*
 * Names the stages of a press, with None for no press.
 */
namespace Lumo.Logic.Input;

public enum PointerPhase
{
    None = 0,
    Press = 1,
    Hold = 2,
    Release = 3,
}
