/*
 * Carries the settings that QeltController hands to the session's Start.
 */
namespace Storylamp.Game.Platform;

public sealed record QeltServiceParams(string ApplicationId, bool CrashReportEnabled);
