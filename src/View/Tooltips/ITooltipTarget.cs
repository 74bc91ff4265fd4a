namespace Lumo.View.Tooltips;

/// <summary>Something that a tooltip can tell of.</summary>
public interface ITooltipTarget
{
    ITooltipAnchor? Anchor { get; }
}
