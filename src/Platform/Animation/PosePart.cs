using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Animation;

/// <summary>One thing that an animator moves.</summary>
internal abstract class PosePart
{
    /// <summary>Takes down how it is while nothing moves it.</summary>
    public abstract void Read(Span<float> pose);

    public abstract void Write(ReadOnlySpan<float> pose);
}

internal sealed class ObjectPart(SceneObject thing, (PoseProperty Property, int Channel)[] moved) : PosePart
{
    public override void Read(Span<float> pose)
    {
        foreach (var (property, channel) in moved)
        {
            pose[channel] = property switch
            {
                PoseProperty.X => thing.LocalPosition.X,
                PoseProperty.Y => thing.LocalPosition.Y,
                PoseProperty.Z => thing.LocalPosition.Z,
                PoseProperty.TurnX => thing.LocalAngles.X,
                PoseProperty.TurnY => thing.LocalAngles.Y,
                PoseProperty.Turn => thing.LocalAngles.Z,
                PoseProperty.ScaleX => thing.LocalScale.X,
                PoseProperty.ScaleY => thing.LocalScale.Y,
                _ => thing.Active ? 1 : 0,
            };
        }
    }

    public override void Write(ReadOnlySpan<float> pose)
    {
        if (thing.IsDestroyed)
            return;
        var (position, angles, scale) = (thing.LocalPosition, thing.LocalAngles, thing.LocalScale);
        foreach (var (property, channel) in moved)
        {
            var value = pose[channel];
            switch (property)
            {
                case PoseProperty.X:
                    position = position with { X = value };
                    break;
                case PoseProperty.Y:
                    position = position with { Y = value };
                    break;
                case PoseProperty.Z:
                    position = position with { Z = value };
                    break;
                case PoseProperty.TurnX:
                    angles = angles with { X = value };
                    break;
                case PoseProperty.TurnY:
                    angles = angles with { Y = value };
                    break;
                case PoseProperty.Turn:
                    angles = angles with { Z = value };
                    break;
                case PoseProperty.ScaleX:
                    scale = scale with { X = value };
                    break;
                case PoseProperty.ScaleY:
                    scale = scale with { Y = value };
                    break;
                default:
                    thing.Active = value >= 0.5f;
                    break;
            }
        }
        thing.SetPlace(position, angles, scale);
    }
}

internal sealed class NumberPart(Component component, AuthoredMember member, int channel) : PosePart
{
    public override void Read(Span<float> pose) => member.GetNumbers(component, pose.Slice(channel, member.NumberCount));

    public override void Write(ReadOnlySpan<float> pose)
    {
        if (!component.IsDestroyed)
            member.SetNumbers(component, pose.Slice(channel, member.NumberCount));
    }
}

internal sealed class ChoicePart(Component component, AuthoredMember member, int channel, IReadOnlyList<object?> choices) : PosePart
{
    private object? atRest;
    private int shown = -1;

    public override void Read(Span<float> pose)
    {
        atRest = member.Get(component);
        pose[channel] = -1;
    }

    public override void Write(ReadOnlySpan<float> pose)
    {
        var choice = (int)pose[channel];
        if (choice == shown || component.IsDestroyed)
            return;
        shown = choice;
        member.Set(component, choice < 0 ? atRest : choices[choice]);
    }
}
