using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

/// <summary>Keeps the lists of models and their groups while templates are made.</summary>
public static class ModelHelper
{
    /// <summary>Brings a list up to date: what stays keeps its place, what is new comes last.</summary>
    public static void ReplaceList<T>(List<T> list, IEnumerable<T> targets)
    {
        var wanted = targets.Distinct().ToList();
        list.RemoveAll(element => !wanted.Contains(element));
        list.AddRange(wanted.Except(list).ToList());
    }

    /// <summary>Whether something belongs to this group rather than to one further in.</summary>
    public static bool IsDirectChild<T>(Component child, T group) where T : Component => child.Object.GetInParents<T>() == group;
}
