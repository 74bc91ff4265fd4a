namespace Lumo.Vanilla.GameContent.Armors;

internal static class ArmorFragments
{
    private const float EMIT_SPEED = 500;
    private static readonly Vector3 offset = new(20, 40, 0);

    public static void Play(Entity entity, NamespaceID fragmentID)
    {
        var position = entity.Position + offset with { X = offset.X * entity.GetFacingX() };
        entity.CreateFragmentAndPlay(position, fragmentID, EMIT_SPEED);
    }
}
