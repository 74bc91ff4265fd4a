/*
 * Keeps the present values of the controller's parameters, which owners set by name and which
 * transitions, speeds and blends read by place. The values lie in the same order as Parameters, so
 * a place found by the controller fits both. Triggers fall back in two steps: a transition that
 * begins marks those it tested, and Update clears the marked ones after all layers have stepped.
 */
namespace Lumo.Platform.Animation;

public sealed partial class Animator
{
    private Value[] values = [];

    public IReadOnlyList<AnimatorParameter> Parameters => controller?.Parameters ?? [];

    /// <summary>Sets a parameter. Names that the controller does not know are passed over, as many figures share what their owners tell them.</summary>
    public void SetFloat(string name, float value) => Set(name, AnimatorParameterType.Float, new() { Float = value });

    /// <inheritdoc cref="SetFloat"/>
    public void SetInt(string name, int value) => Set(name, AnimatorParameterType.Int, new() { Int = value });

    /// <inheritdoc cref="SetFloat"/>
    public void SetBool(string name, bool value) => Set(name, AnimatorParameterType.Bool, new() { Int = value ? 1 : 0 });

    /// <summary>Sets a trigger; it stays set until a transition uses it up.</summary>
    public void SetTrigger(string name) => Set(name, AnimatorParameterType.Trigger, new() { Int = 1 });

    public float GetFloat(string name) => Get(name, AnimatorParameterType.Float).Float;
    public int GetInt(string name) => Get(name, AnimatorParameterType.Int).Int;
    public bool GetBool(string name) => Get(name, AnimatorParameterType.Bool).Int != 0;

    /// <summary>Whether a trigger is set and waits.</summary>
    public bool GetTrigger(string name) => Get(name, AnimatorParameterType.Trigger).Int != 0;

    private void Set(string name, AnimatorParameterType type, Value value)
    {
        // Must come first: if the object has slept, this resets all values, and a later reset
        // would wipe out what is set here.
        Awaken();
        // FindParameter gives -1 for an unknown name. The type must fit too, so SetFloat on an Int
        // parameter changes nothing.
        if (controller?.FindParameter(name) is { } place and >= 0 && controller.Parameters[place].Type == type)
            values[place] = value;
    }

    /// <summary>
    /// Gives 0, and so false, when there is no controller, the name is unknown or the type differs.
    /// </summary>
    private Value Get(string name, AnimatorParameterType type)
    {
        Awaken();
        return controller?.FindParameter(name) is { } place and >= 0 && controller.Parameters[place].Type == type ? values[place] : default;
    }

    private void ResetParameters()
    {
        values = new Value[Parameters.Count];
        for (var i = 0; i < values.Length; i++)
        {
            var (_, type, start) = Parameters[i];
            // Start values are floats; for all other types the cast cuts off the fraction, so 2.7
            // starts as 2.
            values[i] = type == AnimatorParameterType.Float ? new() { Float = start } : new() { Int = (int)start };
        }
    }

    /// <summary>
    /// No parameter, a place of -1, counts as 1, so that a speed multiplied by it stays as it is.
    /// </summary>
    private float ValueOf(int place) => place < 0 ? 1 : Parameters[place].Type == AnimatorParameterType.Float ? values[place].Float : values[place].Int;

    private bool Holds(in AnimatorCondition condition)
    {
        var value = ValueOf(condition.Parameter);
        // Triggered passes over the condition's own value; the last arm is Below.
        return condition.Test switch
        {
            ConditionTest.Triggered => value != 0,
            ConditionTest.Is => value == condition.Value,
            ConditionTest.Not => value != condition.Value,
            ConditionTest.Above => value > condition.Value,
            _ => value < condition.Value,
        };
    }

    // Several layers may follow one trigger, so it falls back when all had their turn.
    private void UseTriggers(AnimatorTransition transition)
    {
        foreach (var condition in transition.Conditions)
        {
            if (condition.Test == ConditionTest.Triggered)
                values[condition.Parameter].IsUsed = true;
        }
    }

    /// <summary>
    /// Clears value and mark together. It runs before Tell, so a trigger set by a called behaviour
    /// or event waits for the next update.
    /// </summary>
    private void ForgetTriggers()
    {
        // By reference, as a copy of the struct would leave the array unchanged.
        foreach (ref var value in values.AsSpan())
        {
            if (value.IsUsed)
                value = default;
        }
    }

    private struct Value
    {
        /// <summary>
        /// Float parameters use this field, all others Int, with 0 and 1 for bools and triggers.
        /// </summary>
        public float Float;
        public int Int;
        public bool IsUsed;
    }
}
