/*
 * Finds German texts that are too long for their labels. Each template is put on a canvas and
 * measured in English and then in German by LabelsThatDoNotFit, and only labels that fit in
 * English but not in German are reported.
 */
using Tessary.Client.Core.Content.Localization;

namespace Tessary.Client.Tests.Core.Content.Localization;

public sealed class GermanLayoutTests
{
    /// <summary>
    /// Tolerance for width and height, so that rounding in the layout is not reported.
    /// </summary>
    private const float Slack = 2;

    [Fact]
    public void German_fits_wherever_its_English_does()
    {
        // The labels have room for the game's own fonts. Those of the system may be wider.
        Assert.SkipUnless(Directory.Exists(Path.Combine(AppContext.BaseDirectory, "fonts")), "No fonts were fetched.");
        using var client = TestClient.Idle();
        client.RunUntil(client.Get<ILocalizationAssetDataProvider>().IsDataInitialized);
        var canvas = new Node("Gallery");
        canvas.Add<Canvas>();
        var tooLong = new List<string>();

        foreach (var path in Template.List(client.Stage.Assets))
        {
            var copy = client.Container.Instantiate(client.Stage.Assets.Load<Template>(path)!, canvas);
            var inEnglish = LabelsThatDoNotFit(client, Locale.en_DK);
            // The texts are read while German is still set, so the message shows the words that
            // are too long.
            tooLong.AddRange(LabelsThatDoNotFit(client, Locale.de_DE).Except(inEnglish).Select(label => $"{path}: {label.Text}"));
            copy.Destroy();
        }

        Assert.True(tooLong.Count == 0, $"Find shorter words, or give the label room or best-fit:\n{string.Join('\n', tooLong)}");
    }

    private static List<Text> LabelsThatDoNotFit(TestClient client, Locale locale)
    {
        client.Get<ChangeLanguageCommand>().Execute(locale);
        // The new texts need frames to be laid out before they can be measured.
        client.Host.RunFrames(2);
        // Height counts only for labels with several lines.
        return [.. client.Stage.Scenes.FindAll<Text>().Where(label => label.TextLayout.IsShortened
            || label.TextLayout.Bounds.Width > label.Node.Rect.Width + Slack
            || (label.TextLayout.Lines.Count > 1 && label.TextLayout.Bounds.Height > label.Node.Rect.Height + Slack))];
    }
}
