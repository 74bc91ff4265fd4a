namespace Lumo.Bench.Battle;

/// <summary>A spark: fades and is gone.</summary>
internal sealed class Fading : EntityBehaviourDefinition
{
    public static readonly NamespaceID ID = new(BattleScene.NAMESPACE, "fading");

    private const int TIME = 30;
    private readonly bool settled;

    public Fading(bool settled) : base(ID.SpaceName, ID.Path) => this.settled = settled;

    public override void Init(Entity entity) => entity.Timeout = TIME;

    public override void Update(Entity entity)
    {
        entity.SetTint(new Color(1, 1, 1, entity.Timeout / (float)TIME));
        if (--entity.Timeout > 0)
            return;
        if (settled)
            entity.Timeout = TIME;
        else
            entity.Remove();
    }
}
