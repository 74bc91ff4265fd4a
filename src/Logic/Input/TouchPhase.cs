/*
 * Lists the states that a Touch can report for its finger.
 */
namespace Lumo.Logic.Input;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Canceled,
}
