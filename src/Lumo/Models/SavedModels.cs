using Lumo.Models.Components;
using Lumo.Vanilla.GameContent.Effects;

namespace Lumo.Models;

/// <summary>Lets files name the kinds of models and of their parts.</summary>
public static class SavedModels
{
    /// <summary>To be called once, before anything is saved or read.</summary>
    public static void RegisterClasses()
    {
        SerializeHelper.RegisterClass<SerializableModelData>();
        SerializeHelper.RegisterClass<SerializableSpriteModelData>();
        SerializeHelper.RegisterClass<SerializableUIModelData>();
        SerializeHelper.RegisterClass<SerializableAreaModelData>();
        SerializeHelper.RegisterClass<SerializableModelGroup>();
        SerializeHelper.RegisterClass<SerializableModelGroupArea>();
        SerializeHelper.RegisterClass<SerializableModelGroupEntity>();
        SerializeHelper.RegisterClass<SerializableModelGroupUI>();
        SerializeHelper.RegisterClass<SerializableGraphicElement>();
        SerializeHelper.RegisterClass<SerializableRendererElement>();
        SerializeHelper.RegisterClass<SerializableImageElement>();
        // What parts of models keep in properties.
        SerializeHelper.RegisterClass<NightmareGlassShardInfo>();
        SerializeHelper.RegisterClass<NightmareEyeInfo>();
        SavedTypes.Register(typeof(List<NightmareEyeInfo>));
    }
}
