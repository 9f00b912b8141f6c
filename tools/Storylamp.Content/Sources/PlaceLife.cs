using System.Numerics;
using Storylamp.Content.Pictures;
using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>What moves in the place of a picture.</summary>
public sealed record PlaceLife(MovingPartSource[] Moving, ParticlesSource[] Particles)
{
    /// <summary>What its set.json tells and its drawing does, with what comes along with the other places that it shows.</summary>
    /// <param name="path">The picture's drawing.</param>
    public static PlaceLife Of(string path)
    {
        var (told, particles) = Told(path);
        MovingPartSource[] moving = [.. told, .. SvgParts.MovingIn(path)];
        // No place holds quite still while somebody reads.
        return new PlaceLife(moving, moving.Length + particles.Length > 0 ? particles : [ParticlesSource.Everywhere(ParticleKind.dust)]);
    }

    private static PlaceLife Told(string path)
    {
        var settings = Path.Combine(Path.GetDirectoryName(path)!, "set.json");
        var source = File.Exists(settings) ? SourceReader.Read<BackgroundSource>(settings) : new BackgroundSource();
        var name = Path.GetFileName(path);
        var moving = source.moving.Where(part => part.picture == name).ToArray();
        ParticlesSource[] particles = [.. source.particles.Where(some => some.picture == name)];
        if (particles.Length == 0)
            particles = [.. SvgParts.FallingIn(path).Select(kind => ParticlesSource.Everywhere(Enum.Parse<ParticleKind>(kind)))];
        var shown = SvgParts.ShownBy(path).Select(place => (Life: Told(place.Path), place.Way)).ToArray();
        // What a picture tells itself holds instead of what comes with a place.
        return new PlaceLife(
            [.. moving, .. shown.SelectMany(place => place.Life.Moving.Where(part => !Array.Exists(moving, own => own.part == part.part)).Select(part => part.On(place.Way)))],
            [.. particles, .. shown.SelectMany(place => place.Life.Particles.Where(some => !Array.Exists(particles, own => own.kind == some.kind)).Select(some => some.On(place.Way))).Where(IsSeen)]);
    }

    /// <summary>Whether they come into the picture. Some fall there from above.</summary>
    private static bool IsSeen(ParticlesSource some) => some.x < BackgroundView.PictureWidth && some.x + some.width > 0 && some.y < BackgroundView.PictureHeight;
}
