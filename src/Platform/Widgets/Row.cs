namespace Lumo.Platform.Widgets;

/// <summary>Children side by side, from left to right.</summary>
public sealed class Row : LineGroup
{
    private protected override int Along => 0;
}
