namespace Quenvell.Game;

public sealed class CloudDocumentsInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<CloudDocumentsSO>("CloudDocuments/CloudDocumentsSO");
        bind.SingleAs<FolderDocuments, ICloudDocuments>();
        bind.Single<FirebaseFirestoreSender>();
    }
}
