namespace Lumo.View.Tooltips;

/// <param name="pivot">The point of the tooltip that lies on the position, in shares of its size.</param>
public record struct TooltipPosition(Vector2 pivot, Vector2 position);
