namespace Lumo.Engine.Definitions;

/// <summary>A saved record lacks a field that it cannot do without.</summary>
public class MissingSerializeDataException : Exception
{
    public MissingSerializeDataException() { }
    public MissingSerializeDataException(string message) : base(message) { }
    public MissingSerializeDataException(string message, Exception inner) : base(message, inner) { }

    public static MissingSerializeDataException Property<T>(string propertyName) =>
        new($"Missing serialization property {typeof(T).Name}.{propertyName}.");
}
