namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A puzzle with one board.</summary>
public abstract class IZombiePuzzleStage : StageDefinition
{
    protected IZombiePuzzleStage(string nsp, string name, NamespaceID layout) : base(nsp, name) =>
        AddBehaviour(new IZombiePuzzleBehaviour(this, layout));
}
