using System.Runtime.InteropServices;
using Lumo.Platform.Scenes;

namespace Lumo.Managers;

/// <summary>Sets the light that everything is seen in, and what the player chose for the screen.</summary>
public sealed class GraphicsManager : GameComponent
{
    private const string LIGHT_STARTED = "_LightStarted";
    private const string LIGHT_BACKGROUND = "_LightBackground";
    private const string BACKGROUND_TINT = "_BackgroundTint";
    private const string LIGHT_GLOBAL = "_LightGlobal";
    private const string HDR_DISABLED = "_HDRDisabled";

    public void Init()
    {
        LogGraphics();
        ShaderValues.Global.SetInt(LIGHT_STARTED, 1);
        ResetLighting();
    }

    public void SetLighting(Color background, Color backgroundTint, Color global) => SetLightingStatic(background, backgroundTint, global);

    /// <summary>Full daylight.</summary>
    public void ResetLighting() => ResetLightingStatic();

    public static void SetLightingStatic(Color background, Color backgroundTint, Color global)
    {
        ShaderValues.Global.SetColor(LIGHT_BACKGROUND, background);
        ShaderValues.Global.SetColor(BACKGROUND_TINT, backgroundTint);
        ShaderValues.Global.SetColor(LIGHT_GLOBAL, global);
    }

    public static void ResetLightingStatic() => SetLightingStatic(Color.White, Color.White, Color.White);

    protected override void OnCreate()
    {
        OptionsManager.OnOptionChangedBool += OnOptionChangedBool;
        OptionsManager.OnOptionChangedInt += OnOptionChangedInt;
    }

    protected override void OnDestroy()
    {
        OptionsManager.OnOptionChangedBool -= OnOptionChangedBool;
        OptionsManager.OnOptionChangedInt -= OnOptionChangedInt;
    }

    private void OnOptionChangedBool(NamespaceID id, bool value)
    {
        if (id == LogicOptionItemID.hdrLighting)
            ShaderValues.Global.SetInt(HDR_DISABLED, value ? 0 : 1);
        else if (id == LogicOptionItemID.vSync && Main.Program.Window is { } window)
            window.VerticalSync = value;
    }

    private void OnOptionChangedInt(NamespaceID id, int value)
    {
        if (id == LogicOptionItemID.targetFramerate && Main.Program.Loop is { } loop)
            loop.FrameRateLimit = value;
    }

    // What players send when something looks wrong.
    private void LogGraphics()
    {
        var device = Main.Program.Device;
        Log.LogMessage($"""
            系统信息：
            operatingSystem: {RuntimeInformation.OSDescription}
            processorType: {RuntimeInformation.ProcessArchitecture}
            processorCount: {Environment.ProcessorCount}
            systemMemorySize: {GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20}

            显示设备信息：
            graphicsDeviceName: {device?.Name}
            graphicsDeviceVendor: {device?.Vendor}
            graphicsDeviceVersion: {device?.Version}
            maxTextureSize: {device?.MaxTextureSize}
            """);
    }
}
