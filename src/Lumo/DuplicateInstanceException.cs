namespace Lumo;

/// <summary>Something that the game has once was made a second time.</summary>
public sealed class DuplicateInstanceException : Exception
{
    public DuplicateInstanceException()
    {
    }

    public DuplicateInstanceException(string name) : base($"There's already an instance of {name} in the game.")
    {
    }

    public DuplicateInstanceException(string message, Exception innerException) : base(message, innerException)
    {
    }
}
