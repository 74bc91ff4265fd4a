namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>An effect whose model must know how large it is.</summary>
public abstract class SizedEffect(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        UpdateSize(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateSize(entity);
    }

    protected static void UpdateSize(Entity entity) => entity.SetModelProperty("Size", entity.GetScaledSize());
}
