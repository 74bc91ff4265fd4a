namespace Lumo.Vanilla.Detections;

/// <summary>Who is looking, and on whose side.</summary>
public readonly record struct DetectionParams(Entity entity, int faction)
{
    public static implicit operator DetectionParams(Entity entity) => new(entity, entity.GetFaction());
}
