namespace Lumo.View.Tooltips;

/// <summary>What a tooltip says. Parts without text are left out.</summary>
public record struct TooltipContent(Vector2 pivot, Vector2 position, string? name, string? error, string? description)
{
    public TooltipContent(string? name, string? error, string? description) : this(default, default, name, error, description)
    {
    }
}
