using Tessary.Client.Engine.Ui.Masks;
using Tessary.Client.Game.Tutorial.Hud;

namespace Tessary.Client.Tests.Engine.Ui.Masks;

public sealed class ScreenMaskTests : MapTest
{
    private IScreenMask Mask => Client.Get<IScreenMask>();

    private CutoutMask Cutout => Client.Find<CutoutScreenMaskView>().Node.GetInChildren<CutoutMask>()!;

    private Graphic Target => Button.TargetGraphic!;

    [Fact]
    public void The_hole_closes_in_on_its_target_and_follows_it_through_a_resize()
    {
        Mask.ShowMask(Target, Mask.CircleTexture, 2);
        Host.RunFor(1.9);
        Assert.Equal(0, Cutout.Color.A);
        Host.RunFor(0.2);
        Assert.True(Cutout.TargetBounds.Width > 300);
        Host.RunFor(1);
        Host.Stage.ScreenSize = Middle;
        Host.RunFrames();
        Assert.Equal(new Rect(-12.5f, -12.5f, 125, 125), Cutout.TargetBounds);
        using var picture = Host.TakePicture();
        Assert.Equal(0xe0, picture.GetPixel(50, 490).Red);
        Assert.InRange(picture.GetPixel(97, 443).Red, 0, 0xa0);
    }

    [Fact]
    public void Hiding_calls_off_a_delayed_show()
    {
        Mask.ShowMask(Target, null, 1);
        Mask.HideMask();
        Host.RunFor(2);
        Assert.Equal(0, Cutout.Color.A);
    }

    [Fact]
    public void It_darkens_what_lies_beside_its_target_on_a_canvas_above_it()
    {
        var popup = Make("""<Canvas sorting-order="6010"><Image /></Canvas>""");
        var order = Cutout.Canvas!.SortingOrder;
        Mask.RestrictInput(popup.GetInChildren<Image>()!);
        Assert.Equal(6011, Cutout.Canvas.SortingOrder);

        Mask.RestrictInput(Target);
        Assert.Equal(order, Cutout.Canvas.SortingOrder);
    }

    [Fact]
    public void Whoever_explains_the_target_stays_bright()
    {
        var guide = new TutorialHUDMediator().ZOrdering;
        Mask.RestrictInput(Make($"""<Canvas sorting-order="{guide}"><Image /></Canvas>""").GetInChildren<Image>()!);
        Assert.InRange(Cutout.Canvas!.SortingOrder, 1, guide - 2);
    }

    [Fact]
    public void A_getter_that_throws_is_logged_once_and_leaves_no_hole()
    {
        Mask.ShowMask(() => throw new InvalidOperationException(), null);
        Host.RunFor(1);
        Assert.StartsWith("Exception when invoking screenRectGetter: ", Assert.Single(Client.Problems));
        Assert.Equal(default, Cutout.TargetBounds);
    }

    [Fact]
    public void A_restriction_lets_only_its_target_be_clicked_and_leaves_the_casters_to_their_owners()
    {
        var beside = new Node("beside");
        beside.SetParent(Button.Node.Parent);
        beside.Placement = Placement.Centered(new Vector2(100));
        beside.Add<Image>();
        Mask.BlockAllInput();
        Assert.Equal(Cutout.Node, HitAt(OnButton));

        Mask.RestrictInput(Target);
        Assert.Equal((Button.Node, null), (HitAt(OnButton), HitAt(Middle)));
        var window = Make("""<Canvas sorting-order="20"><Image /></Canvas>""");
        Mask.UpdateInputRestriction();
        Assert.Equal((Button.Node, null), (HitAt(OnButton), HitAt(Middle)));

        window.Require<GraphicRaycaster>().Enabled = false;
        Mask.ClearInputRestrictions();
        Assert.Equal(beside, HitAt(Middle));
    }

    [Fact]
    public void A_logout_frees_the_screen()
    {
        Mask.BlockAllInput();
        Client.Get<LogoutSignal.Trigger>().Fire();
        Assert.Equal(Button.Node, HitAt(OnButton));
    }

    private Node? HitAt(Vector2 point) => Host.Stage.Get<EventSystem>().Raycast(point);
}
