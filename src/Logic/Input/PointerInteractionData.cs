/*
 * Pairs a pointer with its interaction, so that PointerHelper can judge both together.
 */
namespace Lumo.Logic.Input;

/// <summary>Which pointer does what.</summary>
public record struct PointerInteractionData(PointerData pointer, PointerInteraction interaction)
{
    public override readonly string ToString() => $"pointer: {pointer}\ninteraction: {interaction}";
}
