/*
 * Binds the settings, services and model of the guide chat, then its window and the button for it
 * in the drawer, on the Bindings that it receives.
 */
namespace Quenvell.Game;

public sealed class GuideChatInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<ChatAIConfigurationSO>("GuideChat/ChatAIConfigurationSO");
        bind.Settings<GuideTopicsSO>("GuideChat/GuideTopicsSO");
        bind.SingleAs<ChatService, IChatCompletionClient>();
        bind.Single<GuideNotes>();
        bind.Single<ConversationFile>();
        bind.Single<ChatAIModel>();
        bind.Window("GuideChat/ChatAIWindow.xml");
        bind.Hud(HudPlaceEnum.Drawer, "GuideChat/ChatAIButton.xml", order: 4);
    }
}
