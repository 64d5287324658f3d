/*
 * Provides types that serve only as type arguments of TagLog.Log, which builds the prefix of a
 * line from their names and nesting. Renaming or moving a class therefore changes the log lines.
 */
namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>
/// The tags of <see cref="TagLog"/>. Nested classes form the prefix of a line: <c>Assets.Disk</c> writes "[Assets][Disk]".
/// </summary>
public static class Tags
{
    /// <summary>
    /// Constrains the type argument of TagLog.Log. The static classes below only group tags, and C#
    /// doesn't accept a static class as a type argument.
    /// </summary>
    public abstract class Tag;

    public sealed class ConsentManagement : Tag;

    public sealed class CallbackServiceCall : Tag;

    public static class Application
    {
        public sealed class ThreadPriority : Tag;
    }

    public static class ClientServerCommunication
    {
        public sealed class Request : Tag;

        public sealed class Response : Tag;
    }

    public static class SeasonPass
    {
        public sealed class Animations : Tag;
    }

    public static class Assets
    {
        public sealed class Download : Tag;

        public sealed class LoadManifest : Tag;

        public sealed class Disk : Tag;

        public sealed class Cleanup : Tag;

        public sealed class Localization : Tag;
    }

    public static class VideoAds
    {
        public sealed class AdNetwork : Tag;

        public sealed class MockupAds : Tag;
    }
}
