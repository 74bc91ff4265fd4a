namespace Lumo.View.Blueprints;

/// <summary>Cards that move up when one is taken from among them.</summary>
public sealed class BlueprintList : ClassicBlueprintSet
{
    public ElementList? blueprints;

    protected override IElements Cards => blueprints!;
}
