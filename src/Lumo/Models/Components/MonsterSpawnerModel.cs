/*
 * Turns the id in EntityToSpawn into an icon, only when the id changes.
 */
using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>Shows who will come out.</summary>
public sealed class MonsterSpawnerModel : ModelComponent
{
    public SpriteRenderer? iconRenderer;

    private NamespaceID? entityID;

    public override void UpdateFrame(float deltaTime)
    {
        var id = Model?.GetProperty<NamespaceID>("EntityToSpawn");
        if (id == entityID)
            return;
        entityID = id;
        var resources = Main.ResourceManager;
        // Without an id, or when the game has no definition for it, the default sprite is shown.
        iconRenderer?.Sprite = id is not null && Main.Game.GetEntityDefinition(id) is { } entity
            ? resources.GetModelIcon(entity.GetModelID())
            : resources.GetDefaultSprite();
    }
}
