using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Tests.Engine.Ui.Gallery;

/// <summary>
/// The whole kit at work, on the pages beside this file. With TESSARY_PICTURES set to a folder, it leaves pictures of each.
/// </summary>
public sealed class GalleryTests
{
    [Theory]
    [InlineData("Workshop")]
    [InlineData("Controls")]
    [InlineData("Ranking")]
    [InlineData("Rewards")]
    [InlineData("Waiting")]
    public void Every_text_of_a_page_fits_its_place_on_small_and_large_screens(string name)
    {
        using var client = TestClient.Idle(prepare: AddPages);
        var page = client.Container.Instantiate(client.Stage.Assets.Load<Template>($"Gallery/{name}")!);

        foreach (var size in (Vector2[])[new(1280, 720), new(2560, 1440)])
        {
            client.Stage.ScreenSize = size;
            client.Host.RunFor(0.5);
            if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is { } folder)
                client.Host.SavePicture(Path.Combine(folder, $"gallery-{name}-{size.Y}.png"));

            Assert.True(client.Problems.Count == 0, string.Join('\n', client.Problems));
            Assert.Empty(page.GetAllInChildren<Text>()
                .Where(label => label.TextLayout.IsShortened || label.TextLayout.Bounds.Width > label.Node.Size.X + 1)
                .Select(label => label.Text));
        }
    }

    private static void AddPages(TestClient client)
    {
        var assembly = typeof(GalleryTests).Assembly;
        foreach (var file in assembly.GetManifestResourceNames().Where(name => name.StartsWith("templates/gallery/")))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(file)!);
            client.Content.With(file, reader.ReadToEnd());
        }
    }

    /// <summary>Does to the widget on its node what a feature or the player would.</summary>
    private sealed class Sample : Component
    {
        public ControlState State { get; set; }

        public int? Seconds { get; set; }

        public int? PriceBefore { get; set; }

        /// <summary>Each a kind and an amount, and "!" after one that is lacking.</summary>
        public string[] Resources { get; set; } = [];

        protected override void OnStart()
        {
            if (State is ControlState.Hovered or ControlState.Pressed)
                Node.Require<Selectable>().OnPointerEnter(new PointerEvent(0));
            if (State == ControlState.Pressed)
                Node.Require<Selectable>().OnPointerDown(new PointerEvent(0));
            if (State == ControlState.Disabled)
                Node.Require<DesaturateShaderGroup>().Desaturate(true);
            if (Seconds is { } seconds)
                Node.Require<CountDownText>().StartTimer(seconds, doesTextColorChange: true);
            if (PriceBefore is { } price)
                Node.Require<ValueManipulationButtonComponent>().SetValueManipulation(price, 25);
            Node.Get<ResourceContainerView>()?.SetResourceInfos([.. Resources.Select(entry => InfoOf(entry.Split(' ')))]);
            Node.Get<DoubleProgressBar>()?.SetSecondValue(80);
            Node.Get<Dropdown>()?.Show();
            Node.Get<CardFlipping>()?.TurnToBackside();
            if (Node.Get<ProgressComponent>() is { } progress)
            {
                (progress.TotalValue, progress.RemainingValue) = (10_800, 4380);
                progress.PositionMarker(0.85f);
            }

            Node.Get<RecyclerScrollview>()?.SetAdapter(new RankingAdapter(Stage.Assets.Load<Template>("Gallery/RankingRow")!));
        }

        private ResourceInfo InfoOf(string[] words) => new(
            Stage.Assets.Load<Sprite>($"ui/icons/ui_icon_res_{words[0]}"), null, words[1],
            words is [.., "!"] ? Color.Parse("#b3321f") : default);
    }

    private sealed class RankingRow : Component
    {
        private static readonly string[] Players =
        [
            "Isolde Brightwater:elves_mentor", "Old Barnaby:humans_mentor", "Thessaly:elves_witch",
            "Captain Rowan:humans_general", "Merrin Goldleaf:elves_trader", "Wren the Bard:humans_bard_female",
            "Hob Tinker:humans_worker", "Faelan:elves_general",
        ];

        private static readonly string[] Fellowships = ["The Alder Circle", "Lantern Keepers", "Moonwell Wardens"];

        [Wired] private readonly Text rank = null!, player = null!, fellowship = null!, points = null!;
        [Wired] private readonly Image portrait = null!, medal = null!;

        public void Show(int place)
        {
            var who = Players[place % Players.Length].Split(':');
            (rank.Text, player.Text, fellowship.Text) = ($"{place + 1}", who[0], Fellowships[place * 5 / 2 % Fellowships.Length]);
            points.Text = $"{984_310 * 20 / (place + 20):N0}";
            portrait.Sprite = Stage.Assets.Load<Sprite>($"questgivers/{who[1]}_portrait");
            medal.Enabled = place < 3;
        }
    }

    private sealed class RankingAdapter(Template row)
        : AbstractTemplateBasedViewAdapter<int, RankingRow>(row, Enumerable.Range(0, 10_000))
    {
        protected override void SetViewData(RankingRow view, int data) => view.Show(data);
    }
}
