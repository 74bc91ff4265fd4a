namespace Lumo.Vanilla.GameContent.Artifacts.Chapter2;

/// <summary>Twice the energy, for enemies that nobody sees.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.darkMatter)]
public class DarkMatter : GlowingArtifact
{
    public DarkMatter(string nsp, string name) : base(nsp, name)
    {
        AddAura(new ProductionAura());
        AddTrigger(LevelCallbacks.POST_ENTITY_INIT, PostEnemyInitCallback, 0, CallbackFilter.Of(EntityTypes.ENEMY));
    }

    private void PostEnemyInitCallback(EntityCallbackParams param, CallbackResult result)
    {
        if (param.entity.Level.HasArtifact(GetID()) && !param.entity.IsPreviewEnemy())
            param.entity.AddBuff<DarkMatterInvisibleBuff>();
    }

    public class ProductionAura() : FriendlyContraptionAura(VanillaBuffID.Contraption.darkMatterProduction);
}
