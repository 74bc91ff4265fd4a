namespace Lumo.Vanilla.HeldItems;

// Whom the pointer means, where one entity stands inside another.
internal static class PointerAim
{
    public static Entity FindAimed(this HeldItemTargetEntity target, Func<Entity, bool> predicate) => target.Target.FindPointerTargetEntity(
        target.LocalPointerPosition.Y, new Vector2(target.ScreenPosition.X, target.ScreenPosition.Y), predicate);

    public static Entity? FindAimed(this HeldItemTargetGrid target, Func<Entity, bool> predicate) =>
        target.Target.FindPointerTargetEntity(target.LocalPointerPosition.Y, predicate, out _, out _);
}
