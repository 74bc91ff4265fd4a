using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A sound: the recordings that it picks from, and how it gets on with others.</summary>
public sealed class SoundMeta
{
    public required string name { get; init; }
    public required AudioSample[] samples { get; init; }
    public int priority { get; init; }
    /// <summary>How many of it sound at once; a further one takes the place of the oldest.</summary>
    public int maxCount { get; init; }
    /// <summary>How far its pitch strays each time, as a share, so that what is heard often does not tire.</summary>
    public float stray { get; init; }
    public float loopPitchStart { get; init; }
    public float loopPitchEnd { get; init; }
    public float loopVolume { get; init; }
    public float loopFadeInSpeed { get; init; }
    public float loopFadeOutSpeed { get; init; }

    public static SoundMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("name", "The name of a SoundMeta is invalid.", out var name))
            return null;
        return new SoundMeta
        {
            name = name,
            samples = node.GetChildren().ReadEach(n => AudioSample.FromXmlNode(n, defaultNsp)),
            priority = node.GetAttributeInt("priority") ?? 128,
            maxCount = node.GetAttributeInt("maxCount") ?? 2,
            stray = node.GetAttributeFloat("stray") ?? 0,
            loopPitchStart = node.GetAttributeFloat("loopPitchStart") ?? 1,
            loopPitchEnd = node.GetAttributeFloat("loopPitchEnd") ?? 1,
            loopVolume = node.GetAttributeFloat("loopVolume") ?? 1,
            loopFadeInSpeed = node.GetAttributeFloat("loopFadeInSpeed") ?? 1,
            loopFadeOutSpeed = node.GetAttributeFloat("loopFadeOutSpeed") ?? 1,
        };
    }

    /// <summary>Any of them, since no rule depends on what is heard.</summary>
    public AudioSample? GetRandomSample() => samples.Length == 0 ? null : samples[Random.Shared.Next(samples.Length)];

    public float GetRandomPitch() => 1 + stray * (Random.Shared.NextSingle() * 2 - 1);
}
