namespace Lumo.Entities;

public sealed partial class EntityController
{
    /// <summary>Which of the entity's visible properties have changed since its model was told.</summary>
    public sealed class EntityPropertyCache
    {
        private static readonly Dictionary<int, PropertyName> propertyMap = new()
        {
            [EngineEntityProps.TINT.Key] = PropertyName.Tint,
            [EngineEntityProps.COLOR_OFFSET.Key] = PropertyName.ColorOffset,
            [LogicEntityProps.HSV_OFFSET.Key] = PropertyName.HSV,
            [LogicEntityProps.GRAYSCALE.Key] = PropertyName.Grayscale,
            [LogicEntityProps.DEPTH_TEST.Key] = PropertyName.DepthTest,
            [EngineEntityProps.FLIP_X.Key] = PropertyName.FlipX,
            [EngineEntityProps.DISPLAY_SCALE.Key] = PropertyName.DisplayScale,
            [LogicEntityProps.SORTING_LAYER.Key] = PropertyName.SortingLayer,
            [LogicEntityProps.SORTING_ORDER.Key] = PropertyName.SortingOrder,
            [LogicEntityProps.SHADOW_HIDDEN.Key] = PropertyName.ShadowHidden,
            [LogicEntityProps.SHADOW_OFFSET.Key] = PropertyName.ShadowOffset,
            [LogicEntityProps.SHADOW_SCALE.Key] = PropertyName.ShadowScale,
            [LogicEntityProps.SHADOW_ALPHA.Key] = PropertyName.ShadowAlpha,
            [LogicEntityProps.IS_LIGHT_SOURCE.Key] = PropertyName.LightSource,
            [LogicEntityProps.LIGHT_COLOR.Key] = PropertyName.LightColor,
            [LogicEntityProps.LIGHT_RANGE.Key] = PropertyName.LightRange,
            // The lamp hangs in the middle of the body.
            [EngineEntityProps.SIZE.Key] = PropertyName.LightRange,
            [EngineEntityProps.SCALE.Key] = PropertyName.LightRange,
        };

        // A bit for each.
        private int dirtyProperties;

        public enum PropertyName
        {
            Tint,
            ColorOffset,
            HSV,
            Grayscale,
            DepthTest,
            FlipX,
            DisplayScale,
            SortingLayer,
            SortingOrder,
            ShadowHidden,
            ShadowOffset,
            ShadowScale,
            ShadowAlpha,
            LightSource,
            LightColor,
            LightRange,
        }

        public bool ShadowHidden { get; private set; }
        public Vector3 ShadowOffset { get; private set; }
        public Vector3 ShadowScale { get; private set; }
        public float ShadowAlpha { get; private set; }
        public bool IsDirty => dirtyProperties != 0;

        public void SetDirtyProperty(IPropertyKey key)
        {
            if (propertyMap.TryGetValue(key.Key, out var name))
                SetDirtyProperty(name);
        }

        public void SetDirtyProperty(PropertyName name) => dirtyProperties |= 1 << (int)name;

        /// <summary>Has a new model look like its entity.</summary>
        public void UpdateAll(EntityController view)
        {
            for (var name = PropertyName.Tint; name <= PropertyName.LightRange; name++)
                Update(view, name);
            view.Model?.ApplyShaderProperties();
            view.UpdateShadow();
            dirtyProperties = 0;
        }

        public void Update(EntityController view)
        {
            for (var name = PropertyName.Tint; name <= PropertyName.LightRange; name++)
            {
                if ((dirtyProperties & 1 << (int)name) != 0)
                    Update(view, name);
            }
            if ((dirtyProperties & (1 << (int)PropertyName.DepthTest + 1) - 1) != 0)
                view.Model?.ApplyShaderPropertiesRecursive();
            if ((dirtyProperties >> (int)PropertyName.ShadowHidden & 0b1111) != 0)
                view.UpdateShadow();
            dirtyProperties = 0;
        }

        private void Update(EntityController view, PropertyName name)
        {
            var entity = view.Entity;
            switch (name)
            {
                case PropertyName.ShadowHidden:
                    ShadowHidden = entity.IsShadowHidden();
                    break;
                case PropertyName.ShadowOffset:
                    ShadowOffset = entity.GetShadowOffset();
                    break;
                case PropertyName.ShadowScale:
                    ShadowScale = entity.GetShadowScale();
                    break;
                case PropertyName.ShadowAlpha:
                    ShadowAlpha = entity.GetShadowAlpha();
                    break;
                default:
                    if (view.Model is { } model)
                        Update(view, model, name);
                    break;
            }
        }

        private static void Update(EntityController view, EntityModel model, PropertyName name)
        {
            var entity = view.Entity;
            switch (name)
            {
                case PropertyName.Tint or PropertyName.ColorOffset:
                    model.SetShaderColor(ShaderProperties.TINT, view.GetTint());
                    model.SetShaderColor(ShaderProperties.COLOR_OFFSET, view.GetColorOffset());
                    break;
                case PropertyName.HSV:
                    var hsv = entity.GetHSVOffset();
                    model.SetShaderVector(ShaderProperties.HSV_OFFSET, new Vector4(hsv.X, hsv.Y, hsv.Z, 0));
                    break;
                case PropertyName.Grayscale:
                    model.SetShaderInt(ShaderProperties.GRAYSCALE, entity.IsGrayscale() ? 1 : 0);
                    break;
                case PropertyName.DepthTest:
                    model.SetShaderIntRecursive(ShaderProperties.DEPTH_TEST, entity.IsDepthTest() ? 1 : 0);
                    break;
                case PropertyName.FlipX or PropertyName.DisplayScale:
                    model.Object.LocalScale = Vector3.Scale(model.ownScale, entity.GetFinalDisplayScale());
                    break;
                case PropertyName.SortingLayer:
                    model.SortingLayerName = entity.GetSortingLayer() ?? string.Empty;
                    break;
                case PropertyName.SortingOrder:
                    model.SortingOrder = entity.GetSortingOrder();
                    break;
                case PropertyName.LightSource:
                    model.SetLightVisible(entity.IsLightSource());
                    break;
                case PropertyName.LightColor:
                    model.SetLightColor(entity.GetLightColor());
                    break;
                case PropertyName.LightRange:
                    var range = entity.GetLightRange();
                    model.SetLightRange(new Vector2(range.X, MathF.Max(range.Y, range.Z)) * view.Level.LawnToTransScale);
                    view.lamp?.Object.LocalPosition = view.Level.LawnToTransDistance(entity.GetCenter() - entity.Position);
                    break;
            }
        }
    }
}
