/*
 * Fills the slots of a marketing window. CrmScreenMediator hides its components first and then
 * calls SetData on those for which the screen has an entry; the generic base class checks the type
 * of the data and passes it on to Setup, where each subclass shows its own kind of content. Data
 * that does not fit is reported to the error tracking and not thrown, so one bad slot does not
 * keep the others from being filled. The countdown and the button reach back to the mediator
 * through their parents, to close the window or to accept the interstitial.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>A part of a <see cref="CrmScreenMediator"/>, such as a text or an icon.</summary>
public abstract class CrmScreenComponentBase : Component
{
    /// <summary>
    /// Runs before data is set, so a subclass that relies on this version has to activate the node
    /// again in Setup.
    /// </summary>
    public virtual void Hide() => Node.SetActive(false);

    public abstract void SetData(object? data);
}

/// <typeparam name="T">The type of data that the component can show. Data of any other type is reported as an error.</typeparam>
public abstract class CrmScreenComponentBase<T> : CrmScreenComponentBase
{
    public sealed override void SetData(object? data)
    {
        // The pattern also fails for null, so a slot whose kind of data was unknown ends in the
        // report and does not reach Setup.
        if (data is T fitting)
            Setup(fitting);
        else
            Report("CrmScreenComponentInvalidData", $"cannot set data {data} on gameObject {Node.Name}");
    }

    protected static void Report(string key, string message) => ErrorTracking.RecordException(key, message);

    protected abstract void Setup(T data);
}

public sealed class CrmScreenText : CrmScreenComponentBase<string>
{
    [Wired] private readonly Text text = null!;

    protected override void Setup(string data)
    {
        text.Text = data;
        Node.SetActive(true);
    }
}

public sealed class CrmScreenResourceIcon : CrmScreenComponentBase<string>
{
    [Wired] private readonly Image icon = null!;

    [Inject] private readonly IResourceSpriteResolver sprites = null!;

    protected override void Setup(string data)
    {
        // Returns before the lookup, so no sprite is resolved for an empty type and the node stays
        // as Hide left it.
        if (data == "")
        {
            Report(
                "CrmScreenResourceTypeNotFound",
                $"Could not find resourcetype for ${data}. This should have been caught by backend");
            return;
        }

        icon.Sprite = sprites.GetSpriteForResource(ResourceType.GetResourceTypeForString(data));
        Node.SetActive(true);
    }
}

/// <summary>Shows the child node whose name equals the data, and hides all other children.</summary>
public sealed class CrmScreenEnum : CrmScreenComponentBase<string>
{
    /// <summary>
    /// Hides the options but leaves the node itself as it is, which is why Setup only has to
    /// activate one child.
    /// </summary>
    public override void Hide()
    {
        foreach (var option in Node.Children)
            option.SetActive(false);
    }

    protected override void Setup(string data)
    {
        // Clears an earlier choice, so that one option at most is visible afterwards, and none if
        // the name is unknown.
        Hide();
        if (Node.Children.FirstOrDefault(option => option.Name == data) is { } chosen)
            chosen.SetActive(true);
        else
            Report("CrmScreenEnumNotFound", $"Could not find enum {data} in {Node.Name}");
    }
}

public sealed class CrmScreenCharacter : CrmScreenComponentBase<string>
{
    private const string CrmCharacters = "crm_characters";

    [Wired] private readonly Image body = null!;

    [Inject] private readonly IAllAssetsProvider assets = null!;

    protected override void Setup(string data)
    {
        // The check comes before any change: without a sprite, the body keeps its picture and the
        // node is not activated.
        if (assets.GetSpriteIfAvailable(data, CrmCharacters) is not { } character)
        {
            Report("CrmScreenCharacterNotFound", $"Could not find character {data} in assets");
            return;
        }

        body.Sprite = character;
        Node.SetActive(true);
    }
}

public sealed class CrmScreenImage : CrmScreenComponentBase<CrmImageData>
{
    [Wired] private readonly RawImage image = null!;

    protected override void Setup(CrmImageData data)
    {
        Node.SetActive(true);
        // The texture comes from the screen that created the data, stored there under the same
        // URL, so the download has to be finished before the window is filled.
        if (data.Screen.GetDownloadedImage(data.Url) is { } texture)
            image.Texture = texture;
        else
            Report("CrmScreenImageNotDownloaded", $"Did not download image with url {data.Url}");
    }
}

/// <summary>Shows a countdown that begins when the screen opens, and closes the screen when the time is up.</summary>
public sealed class CrmScreenCountdown : CrmScreenComponentBase<string>
{
    /// <summary>
    /// Durations in seconds by the text that arrives as data, for example 3 * 3600 = 10,800 for
    /// "3h_countdown". A text that is not listed is reported and starts no timer.
    /// </summary>
    private static readonly Dictionary<string, int> TIME_MAPPING = new()
    {
        ["1h_countdown"] = 3600,
        ["2h_countdown"] = 7200,
        ["3h_countdown"] = 10_800,
        ["4h_countdown"] = 14_400,
        ["24h_countdown"] = 86_400,
        ["48h_countdown"] = 172_800,
    };

    private readonly CountDownTimer timer = new();

    [Wired] private readonly Text text = null!;

    protected override void Setup(string data)
    {
        if (!TIME_MAPPING.TryGetValue(data, out var duration))
        {
            Report("CrmScreenUnableToParseCountdown", $"Could not find a match for the given countdown enum {data}");
            return;
        }

        Node.SetActive(true);
        // Starts from the full duration, for example 3600 for "1h_countdown". The mediator is
        // looked up only when the time is up, and nothing is closed if no parent has one.
        timer.Start(
            duration, seconds => text.Text = TimeFormatting.GetRunningTimeDisplay((int)seconds),
            () => Node.GetInParents<CrmScreenMediator>()?.CloseCrmScreen());
    }

    /// <summary>
    /// The callbacks of the timer use the text and the node, so it must not outlive them.
    /// </summary>
    protected override void OnDestroy() => timer.Stop();
}

public sealed class CrmScreenButton : CrmScreenComponentBase<CrmScreenButtonData>
{
    [Wired] private readonly ButtonComponent button = null!;

    protected override void Setup(CrmScreenButtonData data)
    {
        button.SetText(data.Caption);
        // Overwrites the listener, so that after another Setup a click acts on the new data only.
        // The call to action may lack a target id, but the parameters get a non-null one.
        button.OverwriteOnClickListener(() => Node.GetInParents<CrmScreenMediator>()?.AcceptInterstitialScreen(
            new InterstitialParamData(data.CallToAction.TargetId ?? "", data.DisplayPoint, data.ButtonIndex, data.CallToAction)));
        Node.SetActive(true);
    }
}
