/*
 * Lays out the details of one find and runs its claim. A derived window stores its find, then
 * calls Show and ShowReward. A plain claim or a watched video leads to Claim, which plays the
 * effect, then calls Pay and TellTable. ClaimAll takes one Tachyon and leaves the rest to the
 * receiver of the signal from TellTableToClaimAll, without calling Pay.
 */
namespace Quenvell.Game;

/// <summary>Base of the windows for finds: picture, name, values, and the reward while it waits to be claimed.</summary>
public abstract class TableDetailWindow : WidgetComponent
{
    /// <summary>Smallest height of a row. Fewer rows are higher and have larger letters.</summary>
    private const float SmallestRow = 39;

    private const float LargestRow = 76;
    private const float HeightOfRows = 480;

    /// <summary>Height of the window without its rows.</summary>
    private const float Frame = 74;

    private const float HeightOfClaim = 146;
    private const float HeightOfExit = 52;
    private const float SmallestHeight = 440;

    [Content] private readonly Image _symbol = null!;
    [Content] private readonly Label _fullName = null!;
    [Content] private readonly Label _elementGroupName = null!;
    [Content] private readonly ItemList _rows = null!;
    [Content] private readonly Widget _exitButton = null!;
    [Content] private readonly Widget _claimExtension = null!;
    [Content] private readonly Image _rewardIcon = null!;
    [Content] private readonly Label _rewardValue = null!;
    [Content] private readonly Label _rewardName = null!;
    [Content] private readonly Button _buttonClaim = null!;
    [Content] private readonly PriceButton _buttonClaimAll = null!;
    [Content] private readonly AdButton _buttonClaimAds = null!;

    /// <summary>
    /// Set by ShowReward, so that Claim knows which resource to show in the reward effect.
    /// </summary>
    private (ResourceTypeEnum Resource, int Amount) _reward;

    protected abstract AdRequesterEnum Requester { get; }

    /// <summary>
    /// Read by Show for the layout and again before each claim, so a derived window must store its
    /// find before it calls Show.
    /// </summary>
    protected abstract bool CanClaim { get; }

    [field: Service] protected ResourcesMediator Wallet { get; } = null!;

    [field: Service] protected AssetsManager Assets { get; } = null!;

    [field: Service] protected PhysicsTableManager Tables { get; } = null!;

    [field: Service] protected SignalBus SignalBus { get; } = null!;

    protected override void Created()
    {
        // Read on creation, not on opening, so Requester must not depend on the find being shown.
        _buttonClaimAds.Requester = Requester;
        _buttonClaim.Clicked += () => Claim(1, _buttonClaim);
        // A watched video doubles the reward, hence 2 where the plain button passes 1.
        _buttonClaimAds.Rewarded += () => Claim(2, _buttonClaimAds.Widget);
        _buttonClaimAll.Clicked += ClaimAll;
    }

    /// <summary>
    /// The price shown here must match the one Tachyon that ClaimAll takes.
    /// </summary>
    protected override void Enabled() => _buttonClaimAll.Show(ResourceTypeEnum.Tachyon, 1);

    /// <summary>Pays the reward this many times.</summary>
    protected abstract void Pay(int times);

    protected abstract void TellTable();

    protected abstract void TellTableToClaimAll(Widget origin);

    protected void Show(Sprite symbol, string name, IReadOnlyList<(string Name, string Value)> rows, string group = "")
    {
        _symbol.Sprite = symbol;
        _fullName.Text = name;
        _elementGroupName.Text = group;
        // Shares 480 among the rows within the limits: 4 rows would get 120 and are held to 76, 10
        // rows get 48, and 14 rows would get about 34 and are raised to 39. An empty list divides
        // to infinity, which is also held to 76.
        var height = Math.Clamp(HeightOfRows / rows.Count, SmallestRow, LargestRow);
        // The square root lets letters grow more slowly than rows. At height 39 the factor is 1,
        // and at 76 it is about 1.4, so names go from size 18 to about 25.
        var letters = MathF.Sqrt(height / SmallestRow);
        _rows.Show<Widget, (string Name, string Value)>(rows, (row, item) =>
        {
            row.Height = height;
            Write(row.Find<Label>("Name"), item.Name, 18 * letters);
            Write(row.Find<Label>("Value"), item.Value, 19 * letters);
        });
        _claimExtension.Active = CanClaim;
        _exitButton.Active = !CanClaim;
        var list = (Widget)_rows.Object;
        // The exit button is hidden while a reward can be claimed, so its 52 is added only
        // otherwise: the offset is 37 with a claim and 89 without.
        list.Offset = list.Offset with { Y = Frame / 2 + (CanClaim ? 0 : HeightOfExit) };
        // The claim area is added after the minimum is applied, so it keeps its full height in
        // short windows too. 14 rows of 39 give 74 + 546 + 52 = 672 without a claim and 74 + 546 +
        // 146 = 766 with one.
        Widget.Height = MathF.Max(SmallestHeight, Frame + rows.Count * height + (CanClaim ? 0 : HeightOfExit)) + (CanClaim ? HeightOfClaim : 0);
    }

    protected void ShowReward(ResourceTypeEnum reward, int value)
    {
        _reward = (reward, value);
        _rewardIcon.Sprite = Assets.GetIcon(reward);
        _rewardValue.Text = $"{value}";
        _rewardName.Text = ResourceTexts.TitleOf(reward, value);
    }

    private static void Write(Label label, string text, float size) => (label.Text, label.FontSize) = (text, size);

    private void Claim(int times, Widget origin)
    {
        // Checked again at the moment of payment, since the find may have been claimed after the
        // window was laid out.
        if (!CanClaim) return;
        SignalBus.Fire(new UIFXPlayRewardSignal { Resources = [_reward.Resource], EmitterRect = origin });
        Pay(times);
        TellTable();
    }

    private void ClaimAll()
    {
        // The order matters: TryPay takes the Tachyon, so it must not run when this find has
        // nothing to claim.
        if (!CanClaim || !Wallet.TryPay(ResourceTypeEnum.Tachyon, 1)) return;
        SignalBus.PlaySound(AudioClipTypeEnum.CollectRewards);
        TellTableToClaimAll(_buttonClaimAll.Widget);
    }
}
