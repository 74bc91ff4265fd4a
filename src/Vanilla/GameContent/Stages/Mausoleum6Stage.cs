namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The mausoleum's puzzle day.</summary>
[AutoStageDefinition(VanillaStageNames.mausoleum6)]
public class Mausoleum6Stage : StageDefinition
{
    public Mausoleum6Stage(string nsp, string name) : base(nsp, name) => AddBehaviour(new Mausoleum6Behaviour(this));
}
