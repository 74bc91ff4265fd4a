namespace Lumo.Foundation.Mathematics;

/// <summary>The place of an object in a scene, as the position transitions need it.</summary>
public interface ITransform : IEngineObject
{
    ITransform? Parent { get; }
    Vector3 Position { get; set; }
    Vector3 LocalPosition { get; set; }

    /// <summary>From the object's own space to the world.</summary>
    Vector3 TransformPoint(Vector3 point);

    /// <summary>From the world to the object's own space.</summary>
    Vector3 InverseTransformPoint(Vector3 point);
}
