namespace Lumo.Engine.Collisions;

/// <summary>The shape of an overlap query.</summary>
internal interface IOverlapShape
{
    /// <summary>The ground that the shape covers.</summary>
    Rect GetBottomRect();

    bool Meets(in Bounds box);
}
