namespace Lumo.Vanilla.Grids;

/// <summary>A kind of ground. What is placed on it sounds like itself or, if it has no sound, like the ground.</summary>
public abstract class VanillaGridDefinition(string nsp, string name, NamespaceID placeSound) : GridDefinition(nsp, name)
{
    public override NamespaceID? GetPlaceSound(Entity entity) =>
        entity.GetPlaceSound() is { } sound && NamespaceID.IsValid(sound) ? sound : placeSound;
}
