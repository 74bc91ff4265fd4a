namespace Lumo.Platform.Animation;

/// <summary>How a value comes to a key.</summary>
public enum Ease
{
    /// <summary>Flows through the keys, and rests where it turns.</summary>
    Smooth,
    Linear,

    /// <summary>Stays as it was, and jumps.</summary>
    Hold,

    /// <summary>Slow at first.</summary>
    In,

    /// <summary>Slow at last.</summary>
    Out,
    InOut,

    /// <summary>Goes a little too far, and comes back.</summary>
    Back,

    /// <summary>Goes a little the other way first.</summary>
    Windup,
    Bounce,

    /// <summary>Swings round the key until it rests.</summary>
    Spring,
}
