namespace Lumo.Engine.Collisions;

/// <summary>The saved form of a contact.</summary>
public class SerializableEntityCollision
{
    public EntityColliderReference? collider;
    public EntityColliderReference? otherCollider;
    public Vector3 seperation;
}
