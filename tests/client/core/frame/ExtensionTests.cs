/*
 * Checks the small helpers of the frame: text and number extensions, collections, XML maps, shell
 * commands and the classing of devices. Most tests call a static helper directly and compare its
 * result. The device tests set the host's screen values or hand a ListedDevice to the provider.
 * Error reports are read back from the host's log.
 */
using System.Xml.Serialization;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Files;
using Tessary.Client.Core.Libraries.Devices;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class ExtensionTests : StageTest
{
    /// <summary>
    /// Mod takes the sign of its divisor, so -1 by 5 gives 4 and 5 by -3 gives -1. A zero divisor
    /// returns the value itself, and int.MinValue by -1 must give 0 although the plain % operator
    /// overflows there. For CalculateOffset, a box from x -1 to 3 and y 9 to 13 in a 10 by 10 area
    /// sticks out by 1 on the left and 3 past the end of y, hence &lt;1, 3&gt;.
    /// </summary>
    [Fact]
    public void Texts_lists_and_numbers()
    {
        (string Expected, object? Actual)[] cases =
        [
            ("resourceGoodMarble", "resource_good_//marble".Camelize()), ("abc_d", "a-b c_d!".OnlyAlphaNumericAndUnderscore()),
            ("c", @"a\b\c.png".GetSlashSafeFileNameWithoutExtension()),
            ("Dictionary<String, List<Int32>>", typeof(Dictionary<string, List<int>>).GetTypeNameIncludingGenerics()),
            ("CDAB", string.Concat("ABCD".ToList().MoveRangeToFrontOfList('C'))),
            ("4", MathUtils.Mod(-1, 5)), ("-1", MathUtils.Mod(5, -3)), ("7", MathUtils.Mod(7, 0)),
            ("0", MathUtils.Mod(int.MinValue, -1)),
            ("https://a", UrlValidator.ValidateUrl("//a")), ("https://a", UrlValidator.ValidateUrl("a")),
            ("http://a", UrlValidator.ValidateUrl("http://a")),
            ("2147483647", int.MaxValue.ConvertFromServerTimeStamp().ConvertToServerTimeStamp()),
            ("<-5, -2>", new Rect(-5, -2, 20, 4).CalculateOffset(new Rect(0, 0, 10, 10))),
            ("<1, 3>", new Rect(-1, 9, 4, 4).CalculateOffset(new Rect(0, 0, 10, 10))),
            ("256", ScriptingDefinesHashProvider.Hash), ("14", IosHelper.ParseVersion("iOS 14.5")),
        ];

        Assert.Equal(cases.Select(each => each.Expected), cases.Select(each => each.Actual?.ToString()));
    }

    [Fact]
    public void Duplicate_keys_keep_the_first_value_unless_allowed()
    {
        // Both words have the key "a". The strict map keeps "ash" and logs one error; the lenient
        // one lets "alder" overwrite it without a log entry. A null key is looked up without an
        // exception and yields the given default.
        Dictionary<string, string> strict = [], lenient = [];

        strict.AddRange(word => word[..1], ["ash", "alder"]);
        lenient.AddRange(word => word[..1], ["ash", "alder"], isAllowingDuplicateKeys: true);

        Assert.Equal(("ash", "alder", "none"), (strict["a"], lenient["a"], strict.GetOptional(null, "none")));
        Assert.Equal(["Key: a was already present in dictionary."], Host.Log.Errors);
    }

    [Fact]
    public void Equal_priorities_keep_their_order()
    {
        var queue = new PriorityQueue<int?>();
        // Sixty items share three priorities, so there are twenty ties at a time.
        // OrderByDescending is a stable sort and therefore gives the wanted order: 2, 5, 8 and so
        // on, then 1, 4, 7, then 0, 3, 6.
        var items = Enumerable.Range(0, 60).ToList();
        items.ForEach(item => queue.Enqueue(item, item % 3));

        Assert.Equal(items.OrderByDescending(item => item % 3), items.ConvertAll(_ => queue.Dequeue() ?? -1));
        Assert.Null(queue.Dequeue());
    }

    [Fact]
    public void A_map_survives_xml()
    {
        // XmlSerializer refuses ordinary dictionaries, so this type has to read and write its own
        // entries.
        var serializer = new XmlSerializer(typeof(SerializableDictionary<string, int>));
        var (map, xml) = (new SerializableDictionary<string, int> { ["a"] = 1, ["b"] = 2 }, new StringWriter());

        serializer.Serialize(xml, map);

        Assert.Equal(map, serializer.Deserialize(new StringReader(xml.ToString())));
    }

    [Fact]
    public void A_command_that_floods_its_error_pipe_ends()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Needs bash.");

        // A million bytes are more than a pipe normally buffers. A runner that waited for the exit
        // or read only standard output would hang here. The two spaces show that the quotes inside
        // the command survive, and the exit code 3 must be passed on.
        var exitCode = CommandLineUtil.RunBashProcess("head -c 1000000 /dev/zero >&2; echo \"a  b\"; exit 3", out var output);

        Assert.Equal((3, "a  b\n"), (exitCode, output));
    }

    /// <summary>
    /// Density is the shorter side scaled to 160 dots per inch: 1080 * 160 / 480 = 360 and 1600 *
    /// 160 / 320 = 800. The last row has a dpi of 0, and its 1800 equals 1080 * 160 / 96.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 480, 360, "PHONE", false)]
    [InlineData(1600, 2560, 320, 800, "TABLET", true)]
    [InlineData(1920, 1080, 0, 1800, "TABLET", true)]
    public void A_screen_is_classed_by_its_size(int width, int height, float dpi, int density, string type, bool isTablet)
    {
        (Host.Stage.ScreenSize, Host.Desktop.Dpi) = (new Vector2(width, height), dpi);

        var extras = new DeviceInfoService().GetDeviceInfoExtras();

        Assert.Equal((density, type, "US"), (extras.PixelDensity, extras.DeviceTypeBaseOnPixelDensity, extras.OsCountryCode));
        Assert.Equal(isTablet, DevicePropertiesHelper.IsTablet());
    }

    /// <summary>
    /// On 64-bit Android 1536 megabytes still count as low and 1537 do not, while a 32-bit process
    /// is low even at 3000. A desktop is not low even at 512.
    /// </summary>
    [Theory]
    [InlineData(RuntimePlatform.Android, 1536, true, true)]
    [InlineData(RuntimePlatform.Android, 1537, true, false)]
    [InlineData(RuntimePlatform.Android, 3000, false, true)]
    [InlineData(RuntimePlatform.IPhone, 1024, true, true)]
    [InlineData(RuntimePlatform.IPhone, 2048, false, false)]
    [InlineData(RuntimePlatform.Desktop, 512, false, false)]
    public void Low_memory_depends_on_the_platform(RuntimePlatform platform, int megabytes, bool is64Bit, bool isLow)
    {
        var device = new ListedDevice(platform, megabytes, is64Bit);
        Assert.Equal(isLow, new SystemMemoryInfoDataProvider(device, device, device).IsLowMemoryDevice());
    }

    /// <summary>
    /// Plays all three providers at once, so one record describes the whole device.
    /// </summary>
    private sealed record ListedDevice(RuntimePlatform Platform, int Megabytes, bool Is64BitProcess)
        : IPlatformDataProvider, ISystemMemoryDataProvider, IDeviceInfoDataProvider
    {
        public bool IsIosAtLeast(Version version) => false;

        public RuntimePlatform GetRuntimePlatform() => Platform;

        public int GetSystemMemorySize() => Megabytes;

        public DeviceInfoVO GetDeviceInfo() => new("galaxy s4", "", "", "", "");

        /// <summary>
        /// Throws so that a memory check which starts to read the extras fails here instead of
        /// working with made-up values.
        /// </summary>
        public DeviceInfoExtrasVO GetDeviceInfoExtras() => throw new NotSupportedException();
    }
}
