namespace CustomBuilder;

/// <summary>What an object in a pack is: a thing of its own, or the changes to another.</summary>
public enum GitObjectType
{
    Invalid = 0,
    Commit = 1,
    Tree = 2,
    Blob = 3,
    Tag = 4,
    OfsDelta = 6,
    RefDelta = 7,
}
