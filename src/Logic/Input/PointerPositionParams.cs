/*
 * Carries a pointer's type, button and position together as one value.
 */
namespace Lumo.Logic.Input;

public record struct PointerPositionParams(int type, int button, Vector2 position);
