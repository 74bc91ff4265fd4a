namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.mausoleum11)]
public class Mausoleum11Stage : ChapterFinale
{
    public Mausoleum11Stage(string nsp, string name) : base(nsp, name, static stage => new GiantStageBehaviour(stage)) =>
        this.SetClearSound(VanillaSoundID.finalItem);
}
