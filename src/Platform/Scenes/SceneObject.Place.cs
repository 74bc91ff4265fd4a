using System.Numerics;
using Vector3 = Lumo.Foundation.Geometry.Vector3;

namespace Lumo.Platform.Scenes;

public sealed partial class SceneObject
{
    private Vector3 localPosition;
    private Vector3 localAngles;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 world = Matrix4x4.Identity;
    private bool isMoved = true;

    /// <summary>Where it lies in its parent: x to the right, y up, z into the distance.</summary>
    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            localPosition = value;
            MarkMoved();
        }
    }

    /// <summary>Turns in degrees round x, y and z: first about z, then x, then y.</summary>
    public Vector3 LocalAngles
    {
        get => localAngles;
        set
        {
            localAngles = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            MarkMoved();
        }
    }

    /// <summary>Sets all three at once.</summary>
    internal void SetPlace(Vector3 position, Vector3 angles, Vector3 scale)
    {
        if (position == localPosition && angles == localAngles && scale == localScale)
            return;
        (localPosition, localAngles, localScale) = (position, angles, scale);
        MarkMoved();
    }

    /// <summary>Where it lies in the scene.</summary>
    public Vector3 Position
    {
        get => ToScene(Vector3.Zero);
        set => LocalPosition = Parent?.ToLocal(value) ?? value;
    }

    /// <summary>How it is turned in the scene.</summary>
    public Vector3 Angles
    {
        get => AnglesOf(SceneRotation);
        set => LocalAngles = Parent is null ? value : AnglesOf(Quaternion.Inverse(Parent.SceneRotation) * RotationOf(value));
    }

    /// <summary>Its scale times those above it, as long as nothing is skewed.</summary>
    public Vector3 Scale => Parent is null ? localScale : Vector3.Scale(localScale, Parent.Scale);

    /// <summary>From its own plane to the scene's, as it is drawn.</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            Settle();
            return new(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
        }
    }

    /// <summary>How far away it is drawn: its z in the scene.</summary>
    public float Depth
    {
        get
        {
            Settle();
            return world.M43;
        }
    }

    public Vector3 ToScene(Vector3 point)
    {
        Settle();
        var p = System.Numerics.Vector3.Transform(new(point.X, point.Y, point.Z), world);
        return new(p.X, p.Y, p.Z);
    }

    public Vector3 ToLocal(Vector3 point)
    {
        Settle();
        // Things squashed flat keep their last direction; that point has no place in them.
        if (!Matrix4x4.Invert(world, out var back))
            return Vector3.Zero;
        var p = System.Numerics.Vector3.Transform(new(point.X, point.Y, point.Z), back);
        return new(p.X, p.Y, p.Z);
    }

    /// <summary>Turns a direction by angles in degrees, as objects are turned.</summary>
    internal static Vector3 Turn(Vector3 direction, Vector3 angles)
    {
        var turned = System.Numerics.Vector3.Transform(new(direction.X, direction.Y, direction.Z), RotationOf(angles));
        return new(turned.X, turned.Y, turned.Z);
    }

    private Quaternion SceneRotation => Parent is null ? RotationOf(localAngles) : Parent.SceneRotation * RotationOf(localAngles);

    private Matrix4x4 WorldMatrix4
    {
        get
        {
            Settle();
            return world;
        }
        set
        {
            var above = Matrix4x4.Identity;
            if (Parent is not null && !Matrix4x4.Invert(Parent.WorldMatrix4, out above))
                return;
            if (!Matrix4x4.Decompose(value * above, out var scale, out var rotation, out var position))
                return;
            localPosition = new(position.X, position.Y, position.Z);
            localAngles = AnglesOf(rotation);
            localScale = new(scale.X, scale.Y, scale.Z);
            MarkMoved();
        }
    }

    private void MarkMoved()
    {
        // What lies below a moved thing is marked already.
        if (isMoved)
            return;
        isMoved = true;
        foreach (var child in children)
            child.MarkMoved();
    }

    private void Settle()
    {
        if (!isMoved)
            return;
        isMoved = false;
        var local = localAngles.X == 0 && localAngles.Y == 0 ? Flat() : Turned();
        local.M41 = localPosition.X;
        local.M42 = localPosition.Y;
        local.M43 = localPosition.Z;
        if (Parent is null)
        {
            world = local;
            return;
        }
        Parent.Settle();
        world = local * Parent.world;
    }

    private Matrix4x4 Flat()
    {
        var (sin, cos) = localAngles.Z == 0 ? (0f, 1f) : MathF.SinCos(localAngles.Z * (MathF.PI / 180));
        return new(
            cos * localScale.X, sin * localScale.X, 0, 0,
            -sin * localScale.Y, cos * localScale.Y, 0, 0,
            0, 0, localScale.Z, 0,
            0, 0, 0, 1);
    }

    private Matrix4x4 Turned() => Matrix4x4.CreateScale(localScale.X, localScale.Y, localScale.Z) * Matrix4x4.CreateFromQuaternion(RotationOf(localAngles));

    private static Quaternion RotationOf(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * (MathF.PI / 180), angles.X * (MathF.PI / 180), angles.Z * (MathF.PI / 180));

    private static Vector3 AnglesOf(Quaternion q)
    {
        const float DEGREES = 180 / MathF.PI;
        var sin = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        // Looking straight up or down, turns about y and z are the same.
        if (Math.Abs(sin) > 0.99999f)
            return new(MathF.CopySign(90, sin), 0, 2 * MathF.Atan2(q.Z, q.W) * DEGREES);
        return new(
            MathF.Asin(sin) * DEGREES,
            MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * DEGREES,
            MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * DEGREES);
    }
}
