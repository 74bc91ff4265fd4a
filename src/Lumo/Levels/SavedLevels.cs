namespace Lumo.Levels;

/// <summary>The classes that the files of levels name, where a record may be one of several.</summary>
public static class SavedLevels
{
    private static readonly Type[] classes =
    [
        typeof(EmptySerializableLevelComponent), typeof(SerializableAdviceComponent), typeof(SerializableArtifactComponent),
        typeof(SerializableBlueprintComponent), typeof(SerializableLightComponent), typeof(SerializableLightSourceInfo),
        typeof(SerializableSoundComponent), typeof(SerializableUIComponent),
        typeof(SerializableBlueprintController), typeof(SerializableClassicBlueprintController), typeof(SerializableConveyorBlueprintController),
    ];

    /// <summary>To be called once, before anything is saved or read.</summary>
    public static void RegisterClasses()
    {
        // Each part of the screen may have a record of its own.
        var parts = typeof(SavedLevels).Assembly.GetTypes().Where(static type => type.IsAssignableTo(typeof(SerializableLevelControllerPart)));
        foreach (var type in classes.Concat(parts))
            SerializeHelper.RegisterClass(type);
    }
}
