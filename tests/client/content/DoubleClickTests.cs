using Tessary.Api;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Game;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// Double-clicks every button of every window. The second click may do the same once more, but nothing that the player has not
/// seen.
/// </summary>
public sealed class DoubleClickTests : IDisposable
{
    private const double BetweenClicks = 0.12;

    /// <summary>They hand over one piece at a time, and are there to be clicked quickly.</summary>
    private static readonly string[] MadeForManyClicks = ["spendOneKpButton", "generateButton"];

    private static readonly ResourceType[] Currencies =
        [.. typeof(ResourceType).GetFields().Select(field => field.GetValue(null)).OfType<ResourceType>()];

    private readonly List<string> faults = [], asked = [], paid = [];
    private readonly EveryButton buttons;
    private int tapsOnMap;

    public DoubleClickTests() => buttons = new EveryButton(BetweenClicks / 3, SpendFreely, new Ear(asked, paid));

    private EventSystem Events => buttons.Mayor.Client.Stage.Get<EventSystem>();

    public void Dispose() => buttons.Dispose();

    [Fact]
    public void A_double_click_reaches_nothing_but_the_button_that_the_player_saw()
    {
        buttons.Try(EveryWindow.Names().OrderBy(EveryWindow.BoardOf), (_, button, what) => DoubleClick(button, what));

        Assert.True(buttons.Tried > 500, $"Only {buttons.Tried} buttons were found.");
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Diamonds go without a question.</summary>
    private void SpendFreely(Mayor mayor)
    {
        foreach (var type in (ResourceType[])[ResourceType.EVENT_CURRENCY, ResourceType.PREMIUM])
            mayor.Grant(type, 20_000);
        mayor.Get<SettingsUpdateShowPremiumConfirmationSettingCommand>().Execute(false);
        mayor.Get<IInputController>().OnJustReleased += (_, isOverUi) => tapsOnMap += isOverUi ? 0 : 1;
    }

    private void DoubleClick(Node button, string what)
    {
        var (host, place, words) = (buttons.Mayor.Client.Host, button.WorldRect.Center, Words(button));
        host.Move(Vector2.Zero);
        tapsOnMap = 0;
        var rich = Stock();
        var first = Click();
        var poorer = Stock();
        var (wanted, wordsLeft, hasPaid) = (asked.ToList(), Words(button), paid.Count > 0);
        var second = Click();
        var poorest = Stock();
        foreach (var (index, type) in Currencies.Index())
        {
            if (poorest[index] < poorer[index] && poorer[index] < rich[index] && !MadeForManyClicks.Contains(button.Name))
                faults.Add($"{what} spends {type} twice: {rich[index] - poorer[index]} and {poorer[index] - poorest[index]}.");
        }

        if (tapsOnMap > 0)
            faults.Add($"{what} lets a click through to the map.");
        if (second is not null && second != first)
            faults.Add($"{what} gives way to {second}.");
        if (second is not null && words != wordsLeft)
            faults.Add($"{what} said \"{words}\" and was clicked again as \"{wordsLeft}\".");

        if (hasPaid && paid.Count > 0)
            faults.Add($"{what} spends diamonds twice: {string.Join(", ", paid)}.");

        // What the first has asked for may go out a little later.
        foreach (var deed in wanted.Union(asked).GroupBy(request => request.Split('(')[0])
            .Where(deed => second is not null && deed.Count() > 1))
            faults.Add($"{what} asks for {string.Join(" and ", deed)}.");

        int[] Stock() => Array.ConvertAll(Currencies, buttons.Mayor.Has);

        Node? Click()
        {
            asked.Clear();
            paid.Clear();
            host.Press(place);
            var pressed = Events.Module.Pointer(0).Pressed;
            host.RunFrames();
            host.Release();
            host.RunFor(BetweenClicks);
            return pressed;
        }
    }

    private static string Words(Node node) => string.Join(' ', node.GetAllInChildren<Text>().Select(text => text.Text));

    /// <summary>Writes down what the world is asked to do.</summary>
    private sealed class Ear(List<string> asked, List<string> paid) : ICommunicationDuplicationChecker
    {
        public void RegisterRequest(IEnumerable<ServerRequest> requests)
        {
            foreach (var request in requests.Where(request => !request.ServiceMethod.Method.StartsWith("get")))
            {
                asked.Add($"{request.ServiceMethod}({string.Join(", ", request.GetRequestData())})");
                if (request.AgreedPremium > 0)
                    paid.Add(asked[^1]);
            }
        }

        public void RegisterResponse(ServerResponse response)
        {
        }

        public void Clear()
        {
        }
    }
}
