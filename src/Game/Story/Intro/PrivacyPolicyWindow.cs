namespace Quenvell.Intro;

/// <summary>The page on which the player agrees to the terms. Its links open a web page or a text of the game's own.</summary>
public sealed class PrivacyPolicyWindow : SceneComponent
{
    /// <summary>How far the button moves down to make room for a text.</summary>
    private const float ButtonBelowPage = 38;

    [Content] private readonly Widget _privacyPolicyWindowContainer = null!;
    [Content] private readonly Widget _page = null!;
    [Content] private readonly Label _titleText = null!;
    [Content] private readonly Label _privacyPolicyText = null!;
    [Content] private readonly Button _proceedButton = null!;
    [Content] private readonly Label _text = null!;

    [Service] private readonly IHost _host = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly PrivacyPolicySettings _settings = null!;
    [Service] private readonly Styles _styles = null!;

    private bool _isReading;

    protected override void Created()
    {
        _privacyPolicyWindowContainer.Active = false;
        _proceedButton.Clicked += Proceed;
        _privacyPolicyText.LinkClicked += Open;
        _signalBus.Subscribe<PrivacyPolicyWindowSignal>(OnPrivacyPolicyWindow, Object.Lifetime);
        ShowAgreement();
    }

    private void OnPrivacyPolicyWindow(PrivacyPolicyWindowSignal signal) => _privacyPolicyWindowContainer.Active = signal.WindowState;

    private void Proceed()
    {
        if (_isReading)
        {
            ShowAgreement();
            return;
        }

        _signalBus.Fire<PrivacyPolicyAgreementSignal>();
        _privacyPolicyWindowContainer.Active = false;
    }

    private void Open(string link)
    {
        if (!_settings.Links.TryGetValue(link, out var page) || (page.Address.Length > 0 && _host.OpenLink(page.Address))) return;
        Turn(isReading: true);
        _privacyPolicyText.Text = page.Text;
    }

    /// <summary>Links without a page are left out.</summary>
    private void ShowAgreement()
    {
        Turn(isReading: false);
        string[] links = [Link("QuenvellPrivacyPolicy", "Privacy policy"), Link("GooglePrivacyPolicy", "Google Privacy Policy<br>Terms and Conditions")];
        _privacyPolicyText.Text = $"By proceeding, you agree to the following: {string.Join("<br>", links.Where(static link => link.Length > 0))}";

        string Link(string id, string text) => _settings.Links.ContainsKey(id) ? $"<u><link=\"{id}\">{text}</link></u>" : "";
    }

    /// <summary>Switches between the welcome and a text that the player reads in its place.</summary>
    private void Turn(bool isReading)
    {
        _isReading = isReading;
        _page.Active = isReading;
        _titleText.Active = !isReading;
        _text.Text = isReading ? "Back" : "Proceed";
        _styles.Apply(_privacyPolicyText, isReading ? "welcome.page" : "welcome.policy");
        _proceedButton.Jump(new Vector3(0, isReading ? ButtonBelowPage : 0, 0));
    }
}
