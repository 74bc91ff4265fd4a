namespace Lumo.Platform.Widgets;

/// <summary>Children below each other, from the top down.</summary>
public sealed class Column : LineGroup
{
    private protected override int Along => 1;
}
