namespace Lumo.Vanilla.States;

public static class EntityStateMachineHelper
{
    /// <summary>The next place in a round of states whose state is possible now, or -1.</summary>
    public static int FindNextStateIndex(int[] states, int currentIndex, Func<int, bool> predicate)
    {
        var start = Math.Max(0, currentIndex);
        for (var i = 0; i < states.Length; i++)
        {
            var index = (start + i) % states.Length;
            if (predicate(states[index]))
                return index;
        }

        return -1;
    }
}
