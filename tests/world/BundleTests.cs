/*
 * Checks how content is packed into bundles, listed in manifests and served over HTTP. Some tests
 * ask the running world or the shipped content; others write a small content folder of their own,
 * pack it with PackedContent and look into the zips. Files maps the name of a bundle to a function
 * that makes its bytes, Manifest lists the names, and Damage collects what could not be packed
 * instead of throwing.
 */
using System.IO.Compression;
using System.Net;
using System.Text.Json.Nodes;
using Tessary.World.Content;
using Tessary.World.Content.Bundles;
using Tessary.World.Features;

namespace Tessary.World.Tests;

public sealed class BundleTests() : WorldTest(StartingWorld.Fresh)
{
    /// <summary>
    /// The file has bytes 0 to 3. An end beyond them is cut back, so 3-99 gives 3-3, while a start
    /// at 4 has nothing to give and fails. Several ranges at once, or an unreadable header, get the
    /// whole file.
    /// </summary>
    [Theory]
    [InlineData("bytes=1-", HttpStatusCode.PartialContent, "bytes 1-3/4", "bcd")]
    [InlineData("bytes=1-2", HttpStatusCode.PartialContent, "bytes 1-2/4", "bc")]
    [InlineData("bytes=3-99", HttpStatusCode.PartialContent, "bytes 3-3/4", "d")]
    [InlineData("bytes=4-", HttpStatusCode.RequestedRangeNotSatisfiable, "bytes */4", "")]
    [InlineData("bytes=0-0,2-", HttpStatusCode.OK, null, "abcd")]
    [InlineData("nonsense", HttpStatusCode.OK, null, "abcd")]
    public async Task A_bundle_is_served_from_any_byte_on(string range, HttpStatusCode status, string? sent, string body)
    {
        World.Assets.Publish("file", "abcd"u8.ToArray());
        using var request = new HttpRequestMessage(HttpMethod.Get, $"{World.ContentAddress}/files/file");
        // The typed header would refuse "nonsense" before it was sent.
        request.Headers.TryAddWithoutValidation("Range", range);

        using var reply = await NewClient().Http.SendAsync(request);

        Assert.Equal(
            (status, sent, body),
            (reply.StatusCode, reply.Content.Headers.ContentRange?.ToString(), await reply.Content.ReadAsStringAsync()));
    }

    [Fact]
    public void The_tech_tree_has_a_picture_for_every_technology()
    {
        var icons = People.Both.SelectMany(
            people => Technologies.All.Select(technology => TechnologyIcons.Of(technology, people)));

        // The excluded name is literal text, not an interpolated string: a pattern still to be
        // filled in, which has no picture itself. The quotes around the icon make sure that a
        // whole name is matched, not part of a longer one.
        Assert.DoesNotContain(
            icons.Distinct(), icon => icon != "good_${good}" && !PackedContent.Shipped.Manifest.Contains($"\"{icon}\""));
    }

    [Fact]
    public void Every_line_of_help_has_its_picture()
    {
        var screens = JsonNode.Parse(StaticTables.All.Single(table => table.Name.EndsWith("help.FeaturesHelpData"))
            .Content)!.AsArray();
        // Index counts from 0 but the picture names from 1, so the first line of the first tab
        // ends in "_tab1_instruction1".
        var pictures =
            from screen in screens
            from tab in screen!["tabs"]!.AsArray().Index()
            from line in tab.Item!["instructions"]!.AsArray().Index()
            select $"{screen["subType"]}_tab{tab.Index + 1}_instruction{line.Index + 1}";

        Assert.DoesNotContain(pictures, picture => !PackedContent.Shipped.Manifest.Contains($"\"{picture}\""));
    }

    [Fact]
    public void A_bundle_depends_on_the_content_of_its_files_and_on_nothing_else()
    {
        var folder = Directory.CreateTempSubdirectory("tessary-content-").FullName;
        var (list, own) =
            (Path.Combine(folder, "bundles", "bundles.json"), Path.Combine(folder, "bundles", "own", "texts", "a.txt"));
        Directory.CreateDirectory(Path.GetDirectoryName(own)!);
        File.WriteAllText(own, "a");
        File.WriteAllText(list, """
            {"languages":[],"bundles":[
              {"name":"x","strategy":"optional","folder":"bundles/own",
               "files":{"copy.txt":"bundles/own/texts/a.txt"},"assets":{}}]}
            """);
        var (name, first) = Assert.Single(new PackedContent(folder).Files);

        // A new file date must not change a byte. That is why the zip's entries bear the year 2000
        // and not 2011.
        File.SetLastWriteTimeUtc(own, new DateTime(2011, 1, 1));
        Assert.Equal(first(), new PackedContent(folder).Files[name]());
        using (var zip = new ZipArchive(new MemoryStream(first())))
            Assert.Equal([("copy.txt", 2000), ("texts/a.txt", 2000)],
                zip.Entries.Select(entry => (entry.FullName, entry.LastWriteTime.Year)));

        // The name follows the content, so other content appears under another name.
        File.WriteAllText(own, "b");
        Assert.DoesNotContain(name, new PackedContent(folder).Files.Keys);

        // A misspelt property is reported by name, not passed over.
        File.WriteAllText(list, File.ReadAllText(list).Replace("folder", "foldr"));
        Assert.Contains("foldr", Assert.Single(new PackedContent(folder).Damage).Message);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Damaged_content_costs_only_what_is_damaged()
    {
        var folder = Directory.CreateTempSubdirectory("tessary-content-").FullName;
        Directory.CreateDirectory(Path.Combine(folder, "bundles"));
        Directory.CreateDirectory(Path.Combine(folder, "texts", "de_DE"));
        File.WriteAllText(Path.Combine(folder, "texts", "de_DE", "halved.json"), """{"Yes":"J""");
        File.WriteAllText(Path.Combine(folder, "whole.txt"), "");
        File.WriteAllText(Path.Combine(folder, "bundles", "halved.json"), """{"bundles":[{"name":"lost""");
        File.WriteAllText(Path.Combine(folder, "bundles", "whole.json"), """
            {"languages":[{"name":"de_DE","locale":1}],"bundles":[
              {"name":"own","strategy":"optional","folder":"bundles/missing"},
              {"name":"sheet","strategy":"optional","sprites":"missing"},
              {"name":"borrowed","strategy":"required","files":{"a.txt":"whole.txt","b.txt":"missing.txt"}}]}
            """);

        // Five things are wrong: the halved German text, the halved list, the missing folder, the
        // missing sprites and missing.txt. The halved list does not harm the whole one beside it,
        // and "borrowed" is still packed with the file it has.
        var packed = new PackedContent(folder);

        var (name, content) = Assert.Single(packed.Files);
        Assert.StartsWith("borrowed", name);
        Assert.Contains(name, packed.Manifest);
        using (var zip = new ZipArchive(new MemoryStream(content())))
            Assert.Equal(["a.txt"], zip.Entries.Select(entry => entry.FullName));
        Assert.Equal(5, packed.Damage.Count);
        Assert.Contains(packed.Damage, damage => damage.Message.StartsWith("The bundle de_DE cannot be packed"));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Manifests_are_remembered_until_a_file_of_the_bundles_is_another()
    {
        var folder = Directory.CreateTempSubdirectory("tessary-content-").FullName;
        Write("bundles/own/a.txt", "a");
        Write("sprites/borrowed.txt", "b");
        Write("bundles/bundles.json", """{"bundles":[{"name":"x","strategy":"optional","folder":"bundles/own"}]}""");
        var packings = 0;
        var known = Ask();
        // The order matters: borrowed.txt lies outside the bundles folder and counts only once
        // more.json has listed it. The last file is empty, so its name alone must make the
        // difference.
        foreach (var (file, text) in new[]
        {
            ("bundles/own/a.txt", "c"),
            ("bundles/more.json",
                """{"bundles":[{"name":"y","strategy":"optional","files":{"copy.txt":"sprites/borrowed.txt"}}]}"""),
            ("sprites/borrowed.txt", "c"),
            ("bundles/own/new.txt", ""),
        })
        {
            Assert.Equal(known, Ask());
            Write(file, text);
            // Arguments are evaluated from left to right, so the old value is compared with the
            // new one before the next round uses the latter.
            Assert.NotEqual(known, known = Ask());
        }

        // One packing for the first question and one for each of the four changes; the repeated
        // questions were answered without any.
        Assert.Equal(5, packings);
        Directory.Delete(folder, recursive: true);

        void Write(string file, string text)
        {
            var place = Path.Combine(folder, file);
            Directory.CreateDirectory(Path.GetDirectoryName(place)!);
            File.WriteAllText(place, text);

            // A damaged file keeps its date, and so may the whole one that replaces it.
            File.SetLastWriteTimeUtc(place, DateTime.UnixEpoch);
        }

        KnownManifests Ask() => KnownManifests.Of(folder, folder, () =>
        {
            packings++;
            return new PackedContent(folder);
        });
    }

    [Fact]
    public async Task The_files_written_for_another_server_are_those_that_the_world_serves()
    {
        var folder = Directory.CreateTempSubdirectory("tessary-packed-").FullName;
        new AssetShelf().WriteTo(folder, World.ContentAddress);

        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories);
        // Without this, an empty folder would pass the loop below unnoticed.
        Assert.True(files.Count(file => file.EndsWith(".zip")) >= 3);
        foreach (var file in files)
        {
            var address = $"{World.ContentAddress}/{Path.GetRelativePath(folder, file).Replace('\\', '/')}";
            Assert.Equal(File.ReadAllBytes(file), await NewClient().Http.GetByteArrayAsync(address));
        }

        Directory.Delete(folder, recursive: true);
    }
}
