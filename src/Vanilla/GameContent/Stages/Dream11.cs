namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.dream11)]
public class Dream11 : ChapterFinale
{
    public Dream11(string nsp, string name) : base(nsp, name, static stage => new NightmareStageBehaviour(stage)) =>
        this.SetClearSound(VanillaSoundID.finalItem);
}
