namespace Lumo.Engine.Entities;

public partial class Entity
{
    private Armor[] armorUpdateBuffer = [];

    /// <summary>Set once. The level keeps a removed entity until its next tick begins.</summary>
    public bool Removed { get; internal set; }

    /// <summary>Makes a spawned entity ready; the level calls it.</summary>
    public void Init()
    {
        PreviousPosition = Position;
        IsOnGround = GetRelativeY() <= float.Epsilon;
        Health = this.GetMaxHealth();
        UpdateAllModifiedProperties(true);
        Definition.Init(this);
        Level.Triggers.RunCallbackFiltered(LevelCallbacks.POST_ENTITY_INIT, new EntityCallbackParams(this), typeFilter);
        PostInit?.Invoke();
    }

    /// <summary>One tick. An entity that fails must not keep the others from theirs.</summary>
    public void Update()
    {
        try
        {
            UpdatePhysics();
            LimitHealth();
            Definition.Update(this);
            UpdateArmors();
            auras.Update();
            buffs.Update();
            Level.Triggers.RunCallbackFiltered(LevelCallbacks.POST_ENTITY_UPDATE, new EntityCallbackParams(this), typeFilter);
        }
        catch (Exception exception)
        {
            Log.LogError($"更新实体时出现错误：{exception}");
        }
        time++;
    }

    /// <summary>Takes the entity out of the level. Its cells, armors and relatives stay as they are.</summary>
    public void Remove()
    {
        if (Removed)
            return;
        Removed = true;
        Level.RemoveEntity(this);
        ClearTakenConveyorSeeds();
        Definition.PostRemove(this);
        Level.Triggers.RunCallbackFiltered(LevelCallbacks.POST_ENTITY_REMOVE, new EntityCallbackParams(this), typeFilter);
    }

    public void LimitHealth() => Health = MathF.Min(Health, Cache.MaxHealth);

    public Entity? GetEntity() => this;
    public LevelEngine? GetLevel() => Level;
    public bool Exists() => !Removed;

    /// <summary>Its armors, then its buffs. Child entities are in the level on their own account.</summary>
    public IEnumerable<ILevelObject> GetChildrenObjects() =>
        armorDict.Count == 0 && buffs.IsEmpty ? [] : [.. armorDict.Values, .. buffs];

    public void OnAddToLevel(LevelEngine level) => auras.PostAdd();
    public void OnRemoveFromLevel(LevelEngine level) => auras.PostRemove();

    // Over a copy: armors come and go in their own updates.
    private void UpdateArmors()
    {
        var count = armorDict.Count;
        if (count == 0)
            return;
        if (armorUpdateBuffer.Length < count)
            armorUpdateBuffer = new Armor[count];
        armorDict.Values.CopyTo(armorUpdateBuffer, 0);
        for (var i = 0; i < count; i++)
            armorUpdateBuffer[i].Update();
    }
}
